export { WebNurseryRoute as default } from '../../nursery/web/WebNurseryRoute';
