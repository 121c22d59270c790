export { ExplorerWorldsRedirect as default } from '../worlds/ExplorerWorldsRedirect';
