export const ADPRODUCT_CATEGORY_AUTOREPOST = 'adproduct_category_autorepost';
export const ADPRODUCT_CATEGORY_BOOST = 'adproduct_category_boost';
export const ADPRODUCT_CATEGORY_REPOST = 'adproduct_category_repost';
export const ADPRODUCT_CATEGORY_LUMENO = 'adproduct_category_lumeno';
export const ADPRODUCT_CATEGORY_ZIPPON = 'adproduct_category_zippon';

export const ADPRODUCT_ADD_TIME = 'adproduct_add_time';
export const ADPRODUCT_EDIT_TIME = 'adproduct_edit_time';
export const ADPRODUCT_SET_DURATION = 'adproduct_set_duration';
export const ADPRODUCT_SCHEDULE_NOW = 'adproduct_schedule_now';
export const ADPRODUCT_SUBMIT_SUCCESS = 'adproduct_submit_success';
export const ADPRODUCT_STOP = 'adproduct_stop';
export const ADPRODUCT_CANCEL_STOP = 'adproduct_cancel_stop';
export const ADPRODUCT_CANCEL_SUBMIT = 'adproduct_cancel_submit';
export const ADPRODUCT_CONFIRM_STOP = 'adproduct_confirm_stop';
export const ADPRODUCT_CONFIRM_SUBMIT = 'adproduct_confirm_submit';
export const ADPRODUCT_CLICK_SCHEDULE_AUTOREPOST = 'adproduct_click_schedule_autorepost';

export const ADPRODUCT_CLICK_BOOST_INITIATE = 'adproduct_click_boost_initiate';
export const ADPRODUCT_CLICK_BOOST_EDIT = 'adproduct_click_boost_edit';
export const ADPRODUCT_CLICK_BOOST_BOOK = 'adproduct_click_boost_book';
export const ADPRODUCT_CLICK_BOOST_AUTO_BOOK = 'adproduct_click_boost_auto_book';
export const ADPRODUCT_CLICK_BOOST_AUTO = 'adproduct_click_boost_auto';
export const ADPRODUCT_CLICK_BOOST_CANCEL_TURN_ON_AUTOBOOST =
  'adproduct_click_boost_cancel_turn_on_autoboost';
export const ADPRODUCT_CLICK_BOOST_CANCEL_TURN_OFF_AUTOBOOST =
  'adproduct_click_boost_cancel_turn_off_autoboost';
export const ADPRODUCT_CLICK_BOOST_CONFIRM_TURN_ON_AUTOBOOST =
  'adproduct_click_boost_confirm_turn_on_autoboost';
export const ADPRODUCT_CLICK_BOOST_CONFIRM_TURN_OFF_AUTOBOOST =
  'adproduct_click_boost_confirm_turn_off_autoboost';

export const ADPRODUCT_CLICK_LUMENO_INITIATE = 'adproduct_click_lumeno_initiate';
export const ADPRODUCT_CLICK_LUMENO_EDIT = 'adproduct_click_lumeno_edit';
export const ADPRODUCT_CLICK_LUMENO_EDIT_AUTO = 'adproduct_click_lumeno_edit_auto';
export const ADPRODUCT_CLICK_LUMENO_BOOK = 'adproduct_click_lumeno_book';
export const ADPRODUCT_CLICK_LUMENO_AUTO_BOOK = 'adproduct_click_lumeno_auto_book';
export const ADPRODUCT_CLICK_LUMENO_AUTO = 'adproduct_click_lumeno_auto';
export const ADPRODUCT_CLICK_CANCEL_TURN_ON_AUTOLUMENO =
  'adproduct_click_cancel_turn_on_autolumeno';
export const ADPRODUCT_CLICK_CANCEL_TURN_OFF_AUTOLUMENO =
  'adproduct_click_cancel_turn_off_autolumeno';
export const ADPRODUCT_CLICK_CONFIRM_TURN_ON_AUTOLUMENO =
  'adproduct_click_confirm_turn_on_autolumeno';
export const ADPRODUCT_CLICK_CONFIRM_TURN_OFF_AUTOLUMENO =
  'adproduct_click_confirm_turn_off_autolumeno';

export const ADPRODUCT_CLICK_ZIPPON_INITIATE = 'adproduct_click_zippon_initiate';
export const ADPRODUCT_CLICK_ZIPPON_EDIT = 'adproduct_click_zippon_edit';
export const ADPRODUCT_CLICK_ZIPPON_BOOK = 'adproduct_click_zippon_book';
export const ADPRODUCT_CLICK_ZIPPON_AUTO_BOOK = 'adproduct_click_zippon_auto_book';
export const ADPRODUCT_CLICK_ZIPPON_AUTO = 'adproduct_click_zippon_auto';
export const ADPRODUCT_CLICK_ZIPPON_CANCEL_TURN_ON_AUTOZIPPON =
  'adproduct_click_zippon_cancel_turn_on_autozippon';
export const ADPRODUCT_CLICK_ZIPPON_CANCEL_TURN_OFF_AUTOZIPPON =
  'adproduct_click_zippon_cancel_turn_off_autozippon';
export const ADPRODUCT_CLICK_ZIPPON_CONFIRM_TURN_ON_AUTOZIPPON =
  'adproduct_click_zippon_confirm_turn_on_autozippon';
export const ADPRODUCT_CLICK_ZIPPON_CONFIRM_TURN_OFF_AUTOZIPPON =
  'adproduct_click_zippon_confirm_turn_off_autozippon';

export const ADPRODUCT_CLICK_REPOST_INITIATE = 'adproduct_click_repost_initiate';
export const ADPRODUCT_CLICK_REPOST_CONFIRM = 'adproduct_click_repost_confirm';

export const BULK_ACTION_SUCCESSFUL_REPOST = 'bulk_action_successful_repost';
export const BULK_ACTION_PARTIAL_REPOST = 'bulk_action_partial_repost';
export const BULK_ACTION_FAILURE_REPOST = 'bulk_action_failure_repost';

export const LISTING_RANK_CREDIT_IMPRESSION = 'listing_rank_credit_impression';
export const LISTING_RANK_CREDIT_CLICK = 'listing_rank_credit_click';
export const LISTING_RANK_CREDIT_CONSUMED = 'listing_rank_credit_consumed';

export const UPSELL_ENTRY_POINT = 'upsell_entry_point';
export const UPSELL_ZIPPON_ZIPPON_NOW = 'upsell_zippon_zippon_now';
export const UPSELL_ZIPPON_REGULAR_CHOSEN = 'upsell_zippon_regular_chosen';
export const UPSELL_PL_PROMOTE_NOW = 'upsell_pl_promote_now';
export const UPSELL_PL_REGULAR_CHOSEN = 'upsell_pl_regular_chosen';
export const UPSELL_DONE_ZIPPON_NOW = 'upsell_done_zippon_now';
export const UPSELL_DONE_PROMOTE_NOW = 'upsell_done_promote_now';
export const UPSELL_DONE_END = 'upsell_done_end';

export const FEEDBACK_PROMPT_CLICK = 'feedback_prompt_click';

export const ZIPPON_PRO_POPUP_NAMES = {
  ZIPPON_PRO_DETAILS: 'zippon_pro_details',
  NO_SLOTS: 'no_slots',
} as const;

export const ZIPPON_PRO_EVENT_LABEL = {
  ZIPPON_PRO_IMPRESSION: 'zippon_pro_impression',
  ZIPPON_PRO_CLICK: 'zippon_pro_click',
  ZIPPON_PRO_CLICK_LOCKED: 'zippon_pro_click_locked',
  ZIPPON_PRO_NOTIFY_CLICK: 'zippon_pro_notify_click',
  ZIPPON_PRO_PROMO_CLICK: 'zippon_pro_promo_click',
  ZIPPON_PRO_NOW_CLICK: 'zippon_pro_now_click',
  ZIPPON_PRO_CONFIRMED: 'zippon_pro_confirmed',
  ZIPPON_PRO_CANCELLED: 'zippon_pro_cancelled',
  AUTO_ZIPPON_PRO_CONFIRM: 'auto_zippon_pro_confirm',
  AUTO_ZIPPON_PRO_CANCELLED: 'auto_zippon_pro_cancelled',
  NO_SLOTS_POPUP_CLICK: 'no_slots_popup_click',
} as const;
