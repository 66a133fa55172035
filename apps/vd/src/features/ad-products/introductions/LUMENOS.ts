import type { Feature, Features } from './Feature';
import * as pictures from './pictures';

const english: readonly Feature[] = [
  {
    title: 'Headline',
    detail: "Highlight your property's unique selling point",
    img: pictures.SGHeadline,
  },
  {
    title: 'Larger Search Results Tile',
    detail: 'More visibility for your listing.',
    img: pictures.SGSearch,
  },
  {
    title: 'Image Carousel',
    detail: 'Showcase your listing photos upfront',
    img: pictures.SGCarousel,
  },
  {
    title: 'Red Border',
    detail: "Highlight your property's unique selling point",
    img: pictures.SGLumenoRedBorder,
  },
  { title: 'Large Profile Photo', detail: 'Build your personal brand', img: pictures.SGProfile },
  {
    title: 'Direct Contact',
    detail: 'Have property seekers enquire straightaway',
    img: pictures.SGDirectContact,
  },
];

const englishInThailand: readonly Feature[] = [
  {
    title: 'Increase your listing exposure\n',
    detail: 'Your listing ranks above regular listings on relevant searches',
    img: pictures.THLumenoHighRank,
  },
  {
    title: 'Reinforce your personal brand and credibility\n',
    detail: 'Your profile photo will be displayed right next to your listing, in searches',
    img: pictures.THLumenoBranding,
  },
  {
    title: 'Engage your target audience upfront\n',
    detail:
      'With an image carousel on your listing search tile, property seekers can view your property photos right away',
    img: pictures.THLumenoAdsFree,
  },
];

const thai: readonly Feature[] = [
  {
    title: 'เพิ่มความโดดเด่นให้กับประกาศของคุณ\n',
    detail: 'ประกาศของคุณจะอยู่ด้านบนของประกาศทั่วไป ในหน้าผลการค้นหาประกาศ',
    img: pictures.THLumenoHighRank,
  },
  {
    title: 'ช่วยสร้างแบรนด์และความน่าเชื่อถือของคุณ\n',
    detail: 'รูปโพรไฟล์ของคุณจะถูกแสดงอยู่บนหน้าประกาศ ในหน้าผลการค้นหา',
    img: pictures.THLumenoBranding,
  },
  {
    title: 'ช่วยดึงดูดลูกค้ากลุ่มเป้าหมายของคุณตั้งแต่แรกเห็น\n',
    detail:
      'ผู้ค้นหาอสังหาริมทรัพย์สามารถดูรูปถ่ายของอสังหาฯ ได้ทันทีในหน้าผลการค้นหาประกาศด้วยฟีเจอร์เลื่อนดูภาพ ซึ่งจะช่วยให้ผู้ค้นหาเกิดความสนใจและติดต่อกลับหาคุณในทันที',
    img: pictures.THLumenoAdsFree,
  },
];

export const LUMENOS: Features = {
  sg: { en: english },
  my: { en: english },
  th: { en: englishInThailand, th: thai },
};
