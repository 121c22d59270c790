export { WebShelfRoute as default } from '../nursery/web/WebShelfRoute';
