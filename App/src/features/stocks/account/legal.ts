import { given, type Step, when } from './step';

export const legal: Step = {
  title: 'Legal Details',
  id: 'legal',
  rules: [
    given('politicalExposed', 'Please select an option'),
    when(
      ({ politicalExposed }) => politicalExposed === 'Yes',
      given('politicallyExposedNames', 'Please enter the name of the official'),
    ),
    given('director', 'Please select an option'),
    when(({ director }) => director === 'Yes', given('directorOf', 'Please enter the name of your company')),
    given('firm', 'Please select an option'),
    {
      field: 'termsOfUse',
      isFine: ({ termsOfUse }) => termsOfUse === true,
      flaw: 'Please select terms & conditions',
    },
  ],
  // the names are empty unless the answer is "Yes"
  write: ({ politicallyExposedNames = '', directorOf = '', firm, termsOfUse = false }) => ({
    politicallyExposedNames,
    directorOf,
    isBroker: firm === 'Yes',
    termsOfUse,
    customerAgreement: termsOfUse,
    rule14b: termsOfUse,
    marketDataAgreement: termsOfUse,
    privacyPolicy: termsOfUse,
    dataSharing: termsOfUse,
    vuvedivTermsOfUse: termsOfUse,
  }),
};
