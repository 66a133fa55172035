import type { en } from './en';

export const th: typeof en = {
  social_link_website: 'เว็บไซต์',
  event_redirection_title: 'คุณกำลังออกจาก Deskora',
  event_redirection_description: 'ลิงก์นี้จะเปิดนอกแอปในอีกสักครู่',
};
