export const texts = {
  'allyloop_rewards.title': 'รางวัล Allyloop',
  'allyloop_rewards.view_rewards': 'ดูรางวัล',
  'allyloop_rewards.view_vip_rewards': 'ดูรางวัล VIP',
  'allyloop_rewards.invited': 'คุณได้รับเชิญเข้าสู่ระดับสูงสุดของเรา',
  'allyloop_rewards.reward_points': 'คะแนน',
  'allyloop_rewards.next_update': 'อัปเดตครั้งต่อไป:',
  'allyloop_rewards.how_to': 'วิธีสะสมคะแนน',
};
