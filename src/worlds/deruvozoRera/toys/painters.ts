import './animals';
import './drinks';
import './fruit';
import './garden';
import './meals';
import './play';
import './school';
import './vegetables';
import './vehicles';

export { painters, type ToyPainter } from './registerToy';
