const FEATURES = 'AppFunctionality';
const ANALYTICS = 'Analytics';
const ADVERTISING = 'DeveloperAdvertising';

/** What leaves the phone together with the user's identity, in Apple's words, and what for. */
const OF_THE_USER = {
  AudioData: [FEATURES],
  CoarseLocation: [FEATURES, ANALYTICS],
  Contacts: [FEATURES],
  CustomerSupport: [FEATURES],
  DeviceID: [FEATURES, ANALYTICS, ADVERTISING],
  EmailAddress: [FEATURES],
  Name: [FEATURES],
  OtherDataTypes: [FEATURES],
  OtherFinancialInfo: [FEATURES, ANALYTICS],
  PaymentInfo: [FEATURES],
  PhoneNumber: [FEATURES],
  PhotosorVideos: [FEATURES],
  PhysicalAddress: [FEATURES],
  PreciseLocation: [FEATURES],
  ProductInteraction: [ANALYTICS],
  UserID: [FEATURES, ANALYTICS],
};
const OF_NOBODY = { CrashData: [ANALYTICS], PerformanceData: [ANALYTICS] };

const declare = (types, isLinked) =>
  Object.entries(types).map(([type, purposes]) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: isLinked,
    // the id for advertisers tells which advertisement has led to the install
    NSPrivacyCollectedDataTypeTracking: purposes.includes(ADVERTISING),
    NSPrivacyCollectedDataTypePurposes: purposes.map((each) => `NSPrivacyCollectedDataTypePurpose${each}`),
  }));

/**
 * Apple wants to know what an app collects. The packages tell what they do beyond that. What is entered in the stores'
 * own forms must say the same.
 */
module.exports = (config) => ({
  ...config,
  ios: {
    ...config.ios,
    privacyManifests: {
      NSPrivacyTracking: true,
      // of the install attribution; an iPhone blocks it for users who do not allow tracking
      NSPrivacyTrackingDomains: ['consent.adjust.com'],
      NSPrivacyCollectedDataTypes: [...declare(OF_THE_USER, true), ...declare(OF_NOBODY, false)],
    },
  },
});
