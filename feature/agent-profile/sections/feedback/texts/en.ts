/**
 * English wording of the feedback. feedback_no_mail ends open, since the toast gives the address
 * as its message.
 */
export const en = {
  feedback_question: 'How do you like your profile page?',
  feedback_Like: 'I like it',
  feedback_Dislike: 'I do not like it',
  feedback_tell_more: 'Tell us more',
  feedback_prompt: 'What works well, and what could be better?',
  feedback_write_mail: 'Continue to e-mail',
  feedback_subject: 'Feedback on the profile page',
  feedback_no_mail: 'There is no app for e-mail. Please write to us at',
};
