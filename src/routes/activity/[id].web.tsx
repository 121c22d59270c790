export { WebActivityRoute as default } from '../../weekly/web/WebActivityRoute';
