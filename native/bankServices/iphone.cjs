// Adds Firebase's crash and push services to the iPhone app, if GOOGLE_SERVICES_FILE names the bank's file for it.
const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { IOSConfig, withInfoPlist, withPlugins, withXcodeProject } = require('expo/config-plugins');

const BRIDGE = 'BankServices.m';

/** Of the same generation as the version for Android. */
const VERSION = '12.18.0';
const PRODUCTS = ['FirebaseCore', 'FirebaseCrashlytics', 'FirebaseMessaging'];

/** Firebase is a Swift package. This adds it as Xcode's “Add Package Dependencies” does. */
function addPackage(project) {
  const { objects } = project.hash.project;
  const add = (isa, comment, entry) => {
    const value = project.generateUuid();
    objects[isa] ??= {};
    objects[isa][value] = { isa, ...entry };
    objects[isa][`${value}_comment`] = comment;
    return { value, comment };
  };
  const source = add('XCRemoteSwiftPackageReference', 'XCRemoteSwiftPackageReference "firebase-ios-sdk"', {
    repositoryURL: '"https://github.com/firebase/firebase-ios-sdk"',
    requirement: { kind: 'upToNextMajorVersion', minimumVersion: VERSION },
  });
  project.getFirstProject().firstProject.packageReferences = [source];
  const { uuid, firstTarget } = project.getFirstTarget();
  firstTarget.packageProductDependencies = PRODUCTS.map(productName => {
    const product = add('XCSwiftPackageProductDependency', productName, {
      package: source.value,
      productName,
    });
    const linked = add('PBXBuildFile', `${productName} in Frameworks`, { productRef: product.value });
    project.pbxFrameworksBuildPhaseObj(uuid).files.push(linked);
    return product;
  });
}

/** Makes builds for the store upload their debug symbols (dSYM). Without them, the service shows no native crashes. */
function sendSymbols(project) {
  const symbols = '$(DWARF_DSYM_FOLDER_PATH)/$(DWARF_DSYM_FILE_NAME)';
  const { buildPhase } = project.addBuildPhase(
    [],
    'PBXShellScriptBuildPhase',
    'Send debug symbols',
    project.getFirstTarget().uuid,
    {
      shellPath: '/bin/sh',
      // biome-ignore lint/suspicious/noTemplateCurlyInString: the shell fills it in.
      shellScript: '"${BUILD_DIR%/Build/*}/SourcePackages/checkouts/firebase-ios-sdk/Crashlytics/run"',
      inputPaths: [
        `"${symbols}"`,
        `"${symbols}/Contents/Resources/DWARF/$(PRODUCT_NAME)"`,
        `"${symbols}/Contents/Info.plist"`,
        '"$(TARGET_BUILD_DIR)/$(UNLOCALIZED_RESOURCES_FOLDER_PATH)/GoogleService-Info.plist"',
        '"$(TARGET_BUILD_DIR)/$(EXECUTABLE_PATH)"',
      ],
    },
  );
  buildPhase.runOnlyForDeploymentPostprocessing = 1;
  project.updateBuildProperty('DEBUG_INFORMATION_FORMAT', '"dwarf-with-dsym"', 'Release');
}

const addServices = config => {
  const project = config.modResults;
  // When the build is prepared again, this is already done.
  if (project.hash.project.objects.XCRemoteSwiftPackageReference) return config;
  addPackage(project);
  sendSymbols(project);
  return config;
};

/** Otherwise Firebase would intercept what the phone sends to expo-notifications. */
const disableFirebaseProxy = config => {
  config.modResults.FirebaseAppDelegateProxyEnabled = false;
  return config;
};

module.exports = config =>
  config.ios.googleServicesFile
    ? withPlugins(config, [
        [
          IOSConfig.XcodeProjectFile.withBuildSourceFile,
          { filePath: BRIDGE, contents: readFileSync(join(__dirname, BRIDGE), 'utf8'), overwrite: true },
        ],
        [withXcodeProject, addServices],
        [withInfoPlist, disableFirebaseProxy],
      ])
    : config;
