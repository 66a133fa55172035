/**
 * Wording of the content guidelines and of the terms, in both languages. The components name each
 * rule by its key, and their order counts, not the one here; a new rule therefore needs a text in
 * each language and a line in its page. RulesScreen takes the text of a rule as its React key, so
 * no two rules of one page may read the same.
 */
export const en = {
  content_media_guidelines_title: 'Content guidelines',
  content_media_guidelines_own: 'Use photos, videos and texts that you made or may use.',
  content_media_guidelines_true:
    'Show properties and people as they are. Do not alter a picture so that it misleads.',
  content_media_guidelines_contact:
    'Leave contact details, web addresses and QR codes out. Your profile has its own buttons for them.',
  content_media_guidelines_respect:
    'Nothing may insult or exclude anyone for origin, religion, sex, age or disability.',
  content_media_guidelines_quality:
    'Choose sharp pictures without frames, logos or writing of other portals.',
  content_media_guidelines_removal:
    'What does not keep to these guidelines is hidden or removed from your profile.',
  terms_title: 'Terms and conditions',
  terms_right: 'You confirm that you may publish what you add to your profile.',
  terms_use: 'The portal may show it to visitors, also in search results and advertisements.',
  terms_duty: 'You answer for what you publish, and keep it true and up to date.',
  terms_removal: 'The portal may remove what breaks the law or the content and media guidelines.',
};

/**
 * Typed by the English object, so a key that is left out or made up fails the type check. The
 * values are plain strings to the compiler: it does not notice when a rule changes its meaning in
 * one language only.
 */
export const th: typeof en = {
  content_media_guidelines_title: 'แนวทางสำหรับเนื้อหาและสื่อ',
  content_media_guidelines_own: 'ใช้รูปภาพ วิดีโอ และข้อความที่คุณสร้างเองหรือมีสิทธิ์ใช้',
  content_media_guidelines_true: 'แสดงทรัพย์และบุคคลตามความเป็นจริง ห้ามแก้ไขภาพจนทำให้เข้าใจผิด',
  content_media_guidelines_contact:
    'อย่าใส่ข้อมูลติดต่อ ที่อยู่เว็บไซต์ หรือคิวอาร์โค้ด โปรไฟล์ของคุณมีปุ่มสำหรับสิ่งเหล่านี้แล้ว',
  content_media_guidelines_respect: 'ห้ามดูหมิ่นหรือกีดกันผู้ใดเพราะเชื้อชาติ ศาสนา เพศ อายุ หรือความพิการ',
  content_media_guidelines_quality: 'เลือกภาพที่คมชัด ไม่มีกรอบ โลโก้ หรือข้อความของเว็บไซต์อื่น',
  content_media_guidelines_removal: 'เนื้อหาที่ไม่เป็นไปตามแนวทางนี้จะถูกซ่อนหรือลบออกจากโปรไฟล์ของคุณ',
  terms_title: 'ข้อกำหนดและเงื่อนไข',
  terms_right: 'คุณยืนยันว่ามีสิทธิ์เผยแพร่สิ่งที่เพิ่มในโปรไฟล์',
  terms_use: 'เว็บไซต์อาจแสดงสิ่งนั้นแก่ผู้เข้าชม รวมถึงในผลการค้นหาและโฆษณา',
  terms_duty: 'คุณรับผิดชอบสิ่งที่เผยแพร่ และดูแลให้ถูกต้องเป็นปัจจุบัน',
  terms_removal: 'เว็บไซต์อาจลบสิ่งที่ผิดกฎหมายหรือผิดแนวทางสำหรับเนื้อหาและสื่อ',
};
