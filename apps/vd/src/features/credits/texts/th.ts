export const texts = {
  'buy_credits.pack': '100 เครดิตโฆษณา',
  'buy_credits.buy': 'ซื้อ',
  'buy_credits.hint': 'ชำระเงินผ่านแอปสโตร์ในโทรศัพท์ของคุณ',
  'buy_credits.not_for_sale': 'ขณะนี้ยังไม่มีเครดิตโฆษณาจำหน่ายในแอปสโตร์',
  'buy_credits.processing': 'เรากำลังดำเนินการคำสั่งซื้อเครดิตโฆษณาของคุณ',
  'buy_credits.check_again': 'ตรวจสอบอีกครั้ง',
  'buy_credits.bought_title': 'ขอบคุณ',
  'buy_credits.bought_description': 'เครดิตโฆษณาเข้าบัญชีของคุณแล้ว',
  'purchase-limit-title': 'ถึงจำนวนสูงสุดแล้ว ',
  'purchase-limit-description': 'คุณซื้อเครดิตในแอปเพิ่มไม่ได้ในตอนนี้ ',
  'purchase-limit-contact': 'ติดต่อผู้ดูแลบัญชี',
};
