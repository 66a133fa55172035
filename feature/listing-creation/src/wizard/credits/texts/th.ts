import type { en } from './en';

export const th: Record<keyof typeof en, string> = {
  credit_selector_title: 'เครดิตสำหรับประกาศนี้',
  credit_type_totavo: 'เครดิต Totavo',
  credit_type_ad: 'เครดิตโฆษณา',
  credit_balance_ad: '{{vandelo}} บน Vandelo, {{orlenta}} บน Orlenta',
  credit_top_up: 'เติมเครดิต Totavo',
  credit_convert: 'แปลงเครดิตโฆษณา',

  credit_heads_up_title: 'ชำระด้วยเครดิต Totavo ใช่ไหม',
  credit_heads_up_description: 'เครดิต Totavo ใช้ได้กับทุกผลิตภัณฑ์โฆษณา ค่าลงประกาศจะหักจากเครดิตนี้',
  credit_heads_up_confirm: 'ใช้เครดิต Totavo',
  credit_heads_up_cancel: 'กลับ',

  switch_unavailable: 'ยังทำไม่ได้ในตอนนี้',
  switch_unavailable_ac: 'กลับไปที่ “{{step}}” เพื่อชำระด้วยเครดิตอื่น',
};
