/*
 * Thai wording of the feedback, typed by the English one, so that a key left out fails the type
 * check.
 */
import type { en } from './en';

export const th: typeof en = {
  feedback_question: 'คุณชอบหน้าโปรไฟล์ของคุณไหม',
  feedback_Like: 'ชอบ',
  feedback_Dislike: 'ไม่ชอบ',
  feedback_tell_more: 'บอกเราเพิ่มเติม',
  feedback_prompt: 'อะไรดีแล้ว และอะไรควรปรับปรุง',
  feedback_write_mail: 'เขียนอีเมลต่อ',
  feedback_subject: 'ความคิดเห็นเกี่ยวกับหน้าโปรไฟล์',
  feedback_no_mail: 'ไม่พบแอปอีเมล โปรดเขียนถึงเราที่',
};
