import { node } from '@/core/nodes';
import { named, type Samples, screen } from '@/design-system/frame/samples';

const options = (...labels: string[]) => labels.map((label) => ({ label, value: label }));

const questions = {
  title1: 'A few questions',
  title2: 'The bank has to know who its depositors are.',
  occupationTitle: 'Occupation',
  occupationOptions: options('Salaried', 'Own business'),
  genderTitle: 'Gender',
  genderOptions: options('Male', 'Female', 'Other'),
  maritalStatusTitle: 'Marital status',
  maritalStatusOptions: options('Married', 'Single'),
  incomeTitle: 'What you earn in a year',
  incomeOptions: options('Up to ₹1 lakh', '₹1–5 lakh', '₹5–10 lakh', 'More'),
  selectRelationTitle: 'One of your family',
  relationOptions: options('Father', 'Mother', 'Spouse'),
  checkboxDescription: 'I live in India, and hold no public office.',
  buttonCTATitle: 'Continue',
};
const data = {
  occupation_employee_type: 'Own business',
  applicant_relationship: 'Mother',
  applicant_relationship_f_name: 'Lata',
  applicant_relationship_l_name: 'Rao',
};

export const samples: Samples = {
  title: 'Details for a deposit',
  about: 'What the issuer of a deposit has to know, and who gets the money after the depositor.',
  nodes: [
    named('About the depositor', screen(900, node('additionalDetailsFDForm', questions))),
    named('Told before', screen(1000, node('additionalDetailsFDForm', { ...questions, data }))),
    named(
      'Nominee',
      screen(
        720,
        node('nomineeDetailsForm', {
          relationshipWithNomineeList: ['Father', 'Mother', 'Spouse', 'Son', 'Daughter', 'Other'],
          nameTitle: 'Name',
          relationTitle: 'Relationship',
          dobTitle: 'Date of birth',
          addressTitle: 'Address',
          pinCodeTitle: 'PIN code',
          buttonCTATitle: 'Save',
        }),
      ),
    ),
  ],
};
