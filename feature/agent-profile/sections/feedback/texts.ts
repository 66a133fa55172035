/**
 * Wording of the feedback section and its form in both languages. The names feedback_Like and
 * feedback_Dislike are put together from the type at run time, so a search for them finds no use.
 */
export const en = {
  feedback_question: 'How do you like your profile page?',
  feedback_Like: 'I like it',
  feedback_Dislike: 'I do not like it',
  feedback_tell_more: 'Tell us more',
  feedback_prompt: 'What works well, and what could be better?',
  feedback_write_mail: 'Continue to email',
  feedback_subject: 'Feedback on the profile page',
  feedback_no_mail: 'No email app was found. Please write to us at',
};

/**
 * The type demands the same keys as in English.
 */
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
