import { phoneFormatter, phoneParser } from '@/utils/contactDetails';

/** The fields' texts and properties, shared by both contact forms. */
export const contactFields = {
  fullName: {
    name: 'fullName',
    testID: 'fullName_input',
    accessibilityLabel: 'Full Name',
    required: true,
  },
  email: {
    name: 'email',
    testID: 'email_input',
    accessibilityLabel: 'Email',
    keyboardType: 'email-address',
    required: true,
  },
  phone: {
    name: 'phone',
    testID: 'phone_input',
    accessibilityLabel: 'Phone',
    keyboardType: 'phone-pad',
    parser: phoneParser<string>,
    formatter: phoneFormatter,
  },
  zip: {
    name: 'zip',
    testID: 'zip_input',
    accessibilityLabel: 'Zip Code',
    keyboardType: 'phone-pad',
  },
  comments: {
    name: 'comments',
    testID: 'comments_input',
    accessibilityLabel: 'Comments',
  },
} as const;

/** The submit button of both contact forms. */
export const sendButton = { text: 'Contact Seller', testID: 'contact_seller_button' } as const;
