export const APP_METADATA = { NAME: 'Oculon', VERSION: '3.0', ORGANIZATION: 'VOREZADERA' };

/** The console is in English only. */
const strings: Record<string, string> = {
  change_environment: 'Change Environment',
  switchEnvironmentConfirmation:
    "Are you sure you want to switch to the {{value}} environment?\n\nPlease note that if you proceed, you won't be able to return to the application without manually restarting it. \n\nOtherwise, the app may behave incorrectly.\n\nDo you want to proceed?",
  alreadySelectedEnvironment_title: ' Already Selected Environment',
  alreadySelectedEnvironment_description:
    'You have already chosen this environment. No need to select it again.',
  cancel: 'Cancel',
  ok: 'Ok',
  clearItemsList: 'Clear Items List',
  close: 'Close',
  jsonResponseFor: 'JSON RESPONSE data for',
  requestData: 'Request Data',
  headers: 'Headers',
  viewResponseJSON: 'View JSON Response',
  selectEnvironment: 'Select Environment',
  addCustomBaseURL: 'Add custom base URL',
  copyItemToClipboard: ' 📋 Copy',
  copyCurlToClipboard: ' 📋 Copy Curl',
  pleaseSpecifyTypeOfURL: 'Please specify the type of URL.*',
  pleaseSpecifyTypeAndEnterURL: 'Please specify the type of URL and enter the URL.',
  pleaseEnterURL: 'Please enter the URL.*',
  bothFieldsRequired: 'Both fields are required. Please enter values in both input fields.',
  notNeeded: 'Not Needed',
  queryParamData: 'Query Parameter data',
  showRequestHeaders: 'Show Request Headers',
  hideRequestHeaders: 'Hide Request Headers',
  searchPlaceholder: 'Search Called API',
  firebaseFlag: 'Firebase Flags',
  firebaseConfig: 'Config',
  firebaseValue: 'Value',
  not_found_any_data: 'Not found any data.',
  local_strings: 'Local Strings',
  searchLocalPlaceholder: 'Search local string',
};

/** Returns the console's text for a key, with its {{placeholders}} filled in. An unknown key is returned as it is. */
export function t(key: string, values: Record<string, string> = {}) {
  return Object.entries(values).reduce(
    (text, [name, value]) => text.replaceAll(`{{${name}}}`, () => value),
    strings[key] || key,
  );
}
