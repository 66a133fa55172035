export const en = {
  property_category: 'Property',
  residential_caption: 'Homes, flats and rooms',
  commercial_caption: 'Offices, shops and factories',
  for: 'For',
  rental_type: 'Rental type',

  auction: 'This is an auction',
  auction_date: 'Date of the auction',
  auction_date_past_error: 'Choose a day that lies ahead',

  availability: 'Availability',
  availability_now: 'Now',
  availability_later: 'From a later date',
  availability_date_missing: 'Choose a date',

  lease_term: 'Lease term',
  cobroke: 'Open to co-broking',
  reference_number: 'Reference number',

  contact_information: 'Contact',
  lister_license: 'Licence number',
  lister_license_verify: 'Check the licence',
  lister_license_pending_error: 'Have the licence checked first',
  lister_license_verify_error: 'The licence could not be checked. Try again.',
  lister_license_unknown_error: 'The registry has nobody with this licence. Correct its number.',
  lister_name: 'Name',
  lister_mobile: 'Mobile number',
  lister_phone: 'Phone number',
  lister_number_error: 'Enter a number of this country, without its code',
  lister_email: 'Email',
  lister_email_error: 'Enter one address on each line',
  lister_line_id: 'LINE ID',
};
