/** What is wrong with a field. The type is the field's name, the price the lowest that will do. */
export const en = {
  empty_error: '{{type}} required',
  min_floor_size_error: 'The floor size must be at least {{minimum}}',
  land_area_min_sqft_error: 'Enter a whole number of at least 20 sqft',
  land_area_min_acre_error: 'Enter at least 0.01 acre, with no more than two decimals',
  price_per_unit_error: 'The {{title}} must come to at least {{price}} per unit of area',

  location_property_name_empty_error: 'Enter the name of the property',
  location_property_name_max_error: 'Use no more than 100 characters',
  location_completion_year_error: 'Enter a year of four digits',
  location_completion_year_range_error: 'Enter a year from 1850 to 2050',
  location_township_text_error: 'Use no more than 50 characters',

  headline_minimum_character_error: 'Use at least 10 characters',
  headline_max_character_error: 'Use no more than 70 characters',
  headline_unsupported_character_error: 'Remove the special characters',
  headline_phone_number_error: 'Remove the phone number',
  headline_punctuation_error: 'Check the punctuation marks',
  headline_abbreviation_error: 'Do not write whole words in capital letters',
  headline_repetitive_word_error: 'Use each word only once',
  description_min_word_error: 'Use at least 20 words',
  description_max_length_error: 'Use no more than 2000 characters',
  description_racist_error: 'Remove words that can offend others',
};
