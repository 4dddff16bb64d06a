export * from './kit/SdkAtomsIndex';
export * from './kit/SdkCardsIndex';
export * from './kit/SdkOrganismsIndex';
export * from './kit/SdkTemplatesIndex';
export * from './screens/SdkScreenIndex';
