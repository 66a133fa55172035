import type { en } from './en';

export const th: Record<keyof typeof en, string> = {
  price_type: 'ประเภทราคา',
  selling_price: 'ราคาขาย',
  rental_price: 'ค่าเช่าต่อเดือน',
  price_min_error: 'กรอกอย่างน้อย {{price}}',
  maintenance_fee: 'ค่าส่วนกลางต่อเดือน',
  price_per_unit: 'ราคาต่อ {{unit}}',

  price_insights: 'ข้อมูลราคา',
  price_insights_description: 'ดูว่าราคาของคุณเป็นอย่างไรเมื่อเทียบกับยูนิตที่คล้ายกัน',
  price_insights_show: 'เปรียบเทียบราคา',
  price_insights_again: 'เปรียบเทียบอีกครั้ง',
  price_insights_above: 'สูงกว่ายูนิตที่คล้ายกัน {{percent}}%',
  price_insights_below: 'ต่ำกว่ายูนิตที่คล้ายกัน {{percent}}%',
  price_insights_yours: 'ราคาของคุณ {{price}}',
  price_insights_take: 'ใช้ราคา {{price}}',
  price_insights_estimate: 'ราคาประเมิน',
  price_insights_median: 'ราคากลางที่ซื้อขาย',
  price_insights_latest: 'ราคาซื้อขายล่าสุด',
  price_insights_similar: 'ราคากลางของประกาศที่คล้ายกัน',
  price_insights_empty: 'ยังไม่มีราคาของยูนิตที่คล้ายกัน',
  price_insights_error: 'โหลดราคาไม่สำเร็จ ตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
  price_insights_unit_missing: 'กรอกชั้นและเลขที่ยูนิตเพื่อดูราคาประเมิน',
};
