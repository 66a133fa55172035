export const en = {
  social_link_website: 'Website',
  event_redirection_title: 'You are leaving Deskora',
  event_redirection_description: 'This link opens outside the app in a moment.',
};

export const th: typeof en = {
  social_link_website: 'เว็บไซต์',
  event_redirection_title: 'คุณกำลังออกจาก Deskora',
  event_redirection_description: 'ลิงก์นี้จะเปิดนอกแอปในอีกสักครู่',
};
