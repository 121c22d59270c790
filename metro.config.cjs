const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Packaged pages are opened from files, so they travel as assets.
config.resolver.assetExts.push('html');

// A phone loads a module when a screen first needs it, never all of them at the start.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// A setting of the build is written into the modules that read it, so modules kept from an earlier build must not answer.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// The phone edition can run in a browser: it then takes the plain route files and leaves the web edition's out. Measurements
// compare it with an app that has next to nothing.
const edition = process.env.TEMBARI_EDITION;
config.resolver.resolveRequest = (context, name, platform) => {
  if (edition && platform === 'web' && name === 'expo-router/_ctx') {
    return { type: 'sourceFile', filePath: path.join(__dirname, 'tools/routes', `${edition}.js`) };
  }
  // The router's own toolbars, which no screen has, would bring a megabyte of icons to every phone.
  if (name.startsWith('@expo-google-fonts/material-symbols')) return { type: 'empty' };
  return context.resolveRequest(context, name, platform);
};

module.exports = config;
