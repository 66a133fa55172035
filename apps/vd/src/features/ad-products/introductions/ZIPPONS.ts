import type { Feature, Features } from './Feature';
import * as pictures from './pictures';

const singapore: readonly Feature[] = [
  {
    title: 'Top Ranking Spot',
    detail:
      'Secures more exposure as your Zippon listing is prioritised above Boost and regular listings\u200b.',
    img: pictures.SGZippon1,
  },
  {
    title: 'Greater Visibility',
    detail: 'Extra large desktop image carousel and cover photo.',
    img: pictures.SGZippon2,
  },
  {
    title: 'More Inquiries',
    detail:
      'Addition of WhatsApp button on search results, profile photo and headline, plus Ads-free listing page.',
    img: pictures.SGZippon3,
  },
];

const malaysia: readonly Feature[] = [
  {
    title: 'Top Ranking Spot',
    detail:
      'Secures more exposure as your Zippon listing is prioritised above Lumeno and regular listings\u200b.',
    img: pictures.MYZippon1,
  },
  {
    title: 'Greater Visibility',
    detail: 'Extra large desktop image carousel and cover photo.',
    img: pictures.MYZippon2,
  },
  {
    title: 'More Inquiries',
    detail:
      'Addition of WhatsApp button on search results, profile photo and headline, plus Ads-free listing page.',
    img: pictures.MYZippon3,
  },
];

const englishInThailand: readonly Feature[] = [
  {
    title: 'Top Ranking Spot',
    detail:
      'Secures more exposure as your Zippon listing is prioritised above Lumeno and regular listings.\u200b',
    img: pictures.THZippon1,
  },
  {
    title: 'Extra-Large Images\u200b',
    detail: 'Extra-large desktop image carousel and cover photo for greater visibility.',
    img: pictures.THZippon2,
  },
  {
    title: 'More Enquiries',
    detail:
      'Addition of LINE button on search results, profile photo and headline, plus Ads-free listing page.',
    img: pictures.THZippon3,
  },
];

const thai: readonly Feature[] = [
  {
    title: 'อยู่ในตำแหน่งที่ดีกว่า',
    detail:
      'เพิ่มประสิทธิภาพในการมองเห็นได้ดี ซึ่งประกาศที่ใช้ Zippon จะอยู่ในตำแหน่งที่ดีกว่าประกาศที่ใช้ Boost และ ประกาศปรกติ',
    img: pictures.THZippon1,
  },
  {
    title: 'รูปภาพขนาดใหญ่พิเศษ',
    detail: 'ใช้รูปภาพขนาดใหญ่พิเศษสำหรับภาพปก และสามารถเลื่อนดูภาพอื่น ๆ ได้ทันทีซึ่งทำให้มองเห็นได้ดีกว่า',
    img: pictures.THZippon2,
  },
  {
    title: 'ลูกค้าติดต่อเข้ามามากขึ้น',
    detail:
      'เพิ่มปุ่ม LINE ในผลการค้นหา เพิ่มรูปโพรไฟล์ และสามารถกำหนดจุดเด่นของทรัพย์ได้ นอกจากนี้ยังไม่มีโฆษณาใด ๆ ในหน้าประกาศของคุณอีกด้วย',
    img: pictures.THZippon3,
  },
];

export const ZIPPONS: Features = {
  sg: { en: singapore },
  my: { en: malaysia },
  th: { en: englishInThailand, th: thai },
};
