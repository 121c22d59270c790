import './animals';
import './clothes';
import './drinks';
import './fruit';
import './garden';
import './kitchenware';
import './market';
import './meals';
import './play';
import './school';
import './vegetables';
import './vehicles';
import './water';

export { painters } from './registerToy';
