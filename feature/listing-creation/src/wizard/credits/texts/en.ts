export const en = {
  credit_selector_title: 'Credits for this listing',
  credit_type_totavo: 'Totavo credits',
  credit_type_ad: 'Ad credits',
  credit_balance_ad: '{{vandelo}} on Vandelo, {{orlenta}} on Orlenta',
  credit_top_up: 'Get more Totavo credits',
  credit_convert: 'Convert ad credits',

  credit_heads_up_title: 'Pay with Totavo credits?',
  credit_heads_up_description:
    'Totavo credits pay for all ad products. What posting costs is then taken from them.',
  credit_heads_up_confirm: 'Use Totavo credits',
  credit_heads_up_cancel: 'Back',

  switch_unavailable: 'Not possible at the moment',
  switch_unavailable_ac: 'Go back to “{{step}}” to pay with other credits.',
};
