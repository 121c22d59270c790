export { WebActivityCatalog as default } from '../home/web/WebActivityCatalog';
