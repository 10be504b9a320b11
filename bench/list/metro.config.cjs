const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// The libraries are those of the project above it.
const config = getDefaultConfig(__dirname);
config.watchFolders = [join(__dirname, '../..')];
config.resolver.nodeModulesPaths = [join(__dirname, '../../node_modules')];
module.exports = config;
