// Adds Firebase's crash service to the Android app, if GOOGLE_SERVICES_FILE names the bank's file for it. Notifications
// need only expo-notifications.
const { copyFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const {
  withAppBuildGradle,
  withMainApplication,
  withPlugins,
  withProjectBuildGradle,
} = require('expo/config-plugins');
const insert = require('../insert.cjs');

const PLUGIN = { "classpath('com.google.firebase:firebase-crashlytics-gradle:3.0.8')": 'dependencies {' };

/**
 * Of the same generation as Firebase in expo-notifications. Without the plugin, the service would crash the app at
 * start.
 */
const SERVICE = `
dependencies {
    implementation platform('com.google.firebase:firebase-bom:34.18.0')
    implementation 'com.google.firebase:firebase-crashlytics'
}
apply plugin: 'com.google.firebase.crashlytics'
`;

const addService = build => {
  if (!build.modResults.contents.includes(SERVICE)) build.modResults.contents += SERVICE;
  return build;
};

const addBridge = file => {
  const name = 'BankServices.java';
  copyFileSync(join(__dirname, name), join(dirname(file.modResults.path), name));
  return insert({ 'add(BankServices.Provider())': 'PackageList(this).packages.apply {' })(file);
};

module.exports = config =>
  config.android.googleServicesFile
    ? withPlugins(config, [
        [withProjectBuildGradle, insert(PLUGIN)],
        [withAppBuildGradle, addService],
        [withMainApplication, addBridge],
      ])
    : config;
