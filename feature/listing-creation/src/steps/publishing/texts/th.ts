import type { en } from './en';
import { platforms } from './platforms';

export const th: Record<keyof typeof en, string> = {
  ...platforms,
  using: 'ด้วย',
  for_price: 'ด้วย',
  ad_credits: 'เครดิตโฆษณา',
  ad_credits_one: 'เครดิตโฆษณา',
  listing_credits: 'เครดิตประกาศ',
  listing_credits_one: 'เครดิตประกาศ',
  totavo_credits: 'เครดิต Totavo',
  totavo_credits_one: 'เครดิต Totavo',

  // The preview
  preview_heading: 'ผู้ซื้อจะเห็นประกาศแบบนี้',
  preview_sub_heading: 'ตรวจสอบทุกอย่างก่อนลงประกาศ',
  preview_suspended_alert_description_singular:
    'รูปภาพ {{count}} รูปถูกระงับ ผู้ซื้อต้องเห็นอย่างน้อย {{minUnitPhotos}} รูป',
  preview_suspended_alert_description_plural:
    'รูปภาพ {{count}} รูปถูกระงับ ผู้ซื้อต้องเห็นอย่างน้อย {{minUnitPhotos}} รูป',
  preview_not_selected_title: 'คุณไม่ได้ลงประกาศบน {{portal}}',
  preview_not_selected_action: 'ลงประกาศบน {{portal}} ด้วย',
  preview_not_selected_unavailable: 'ขณะนี้ลงประกาศนี้บน {{portal}} ไม่ได้',
  preview_no_prices: 'โหลดค่าลงประกาศไม่ได้ โปรดตรวจสอบการเชื่อมต่อ',
  preview_nothing_to_post: 'ประกาศนี้อยู่บนเว็บไซต์ที่คุณเลือกแล้ว',
  preview_try_again: 'ลองอีกครั้ง',

  // Posting
  preview_action_post: 'ลงประกาศเลย',
  preview_action_post_literal: 'ลงประกาศ',
  preview_action_repost: 'โพสต์ใหม่',
  preview_action_reactivate: 'เปิดประกาศอีกครั้ง',
  preview_action_resume: 'เปิดประกาศต่อ',
  preview_action_save: 'บันทึก',
  preview_confirm_title_post: 'ลงประกาศนี้ใช่ไหม',
  preview_confirm_title_repost: 'ลงประกาศนี้ซ้ำใช่ไหม',
  preview_confirm_title_reactivate: 'เปิดประกาศนี้อีกครั้งใช่ไหม',
  preview_confirm_title_resume: 'เปิดประกาศนี้ต่อใช่ไหม',
  preview_confirm_posting_message: 'คุณต้องการลงประกาศบน',
  preview_confirm_posting_message_totavo_credit: 'คุณต้องการลงประกาศนี้ด้วย {{cost}} ใช่ไหม',
  preview_confirm_no_charge: 'ผู้ซื้อจะพบประกาศนี้ในอีกไม่กี่นาที',

  // What came of it
  preview_success_post: 'ลงประกาศของคุณแล้ว',
  preview_success_repost: 'ลงประกาศของคุณซ้ำแล้ว',
  preview_success_reactivate: 'ประกาศของคุณเปิดอีกครั้งแล้ว',
  preview_success_resume: 'ประกาศของคุณเปิดอีกครั้งแล้ว',
  common_partial_success: 'ลงประกาศได้บางส่วน',
  preview_partial_publish_success: 'ลงประกาศของคุณแล้ว แต่ไม่ครบทุกเว็บไซต์',
  preview_error_state_group_mismatch_title: 'ไม่อยู่ในแพ็กเกจของคุณ',
  preview_error_state_group_mismatch_description: 'แพ็กเกจ {{packageName}} ไม่ครอบคลุมพื้นที่ของประกาศนี้',
  preview_no_answer_title: 'ไม่ได้รับคำตอบ',
  preview_no_answer_description: 'ประกาศของคุณอาจลงแล้ว โปรดตรวจสอบในรายการประกาศก่อนลองอีกครั้ง',
  errors_ad_products_credit_mismatch: 'ราคาเปลี่ยนไปแล้ว โปรดดูราคาใหม่แล้ว{{action}}อีกครั้ง',
  errors_ad_products_listing_recently_reposted: 'คุณเพิ่งลงประกาศนี้ซ้ำไป',
  errors_ad_products_listing_limit_reached: 'คุณมีประกาศมากเกินไป จึง{{action}}ไม่ได้',
  errors_ad_products_not_allowed: 'คุณไม่มีสิทธิ์{{action}}',
  errors_ad_products_no_mobile: 'เพิ่มหมายเลขมือถือในโปรไฟล์ แล้ว{{action}}อีกครั้ง',
  errors_ad_products_action_denied: '{{action}}ไม่ได้',
  errors_ad_products_partial_success: '{{action}}ได้เพียงบางส่วน',
  errors_ad_products_listing_limit_reached_when_repost: 'คุณมีประกาศครบตามแพ็กเกจแล้ว',
  errors_ad_products_active_listing_limit_reached: 'คุณมีประกาศที่เปิดอยู่ครบตามแพ็กเกจแล้ว',
  errors_ad_products_credit_needed: 'คุณต้องมีเครดิตมากกว่านี้จึงจะ{{action}}ได้',
  errors_ad_products_missing_required_fields: 'ประกาศนี้ยังขาดข้อมูลบางอย่าง',
  errors_ad_products_repost_failed: '{{action}}ไม่ได้ โปรดลองอีกครั้งภายหลัง',
  errors_ad_products_invalid_property: 'ตรวจสอบข้อมูลทรัพย์ของประกาศนี้ แล้ว{{action}}อีกครั้ง',
  errors_ad_products_could_not_apply_action: '{{action}}ไม่ได้',

  feedbacks_lcv3_alert_message: 'การสร้างประกาศนี้เป็นอย่างไรบ้าง',
  feedbacks_lcv3_message_success: 'ขอบคุณสำหรับความคิดเห็น',
  feedbacks_lcv3_yes: 'ดี',
  feedbacks_lcv3_no: 'ไม่ค่อยดี',
};
