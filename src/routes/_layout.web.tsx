export { WebRootLayout as default } from '../shell/RootLayout';
