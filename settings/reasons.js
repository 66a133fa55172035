/** What an iPhone says when it asks the agent. One that lacks its reason ends the app. */
const reasons = {
  en: {
    NSCameraUsageDescription: 'Take photos of your listings and of yourself.',
    // Web pages of the operator may ask for the next two.
    NSMicrophoneUsageDescription: 'Record videos of your listings with sound.',
    NSLocationWhenInUseUsageDescription: 'Show properties and places near you.',
    NSPhotoLibraryUsageDescription: 'Choose photos and videos for your listings and your profile.',
    NSPhotoLibraryAddUsageDescription: 'Save videos of your listings.',
  },
  th: {
    NSCameraUsageDescription: 'ถ่ายรูปทรัพย์สำหรับประกาศ และรูปของคุณ',
    NSMicrophoneUsageDescription: 'บันทึกวิดีโอประกาศพร้อมเสียง',
    NSLocationWhenInUseUsageDescription: 'แสดงทรัพย์และสถานที่ใกล้คุณ',
    NSPhotoLibraryUsageDescription: 'เลือกรูปภาพและวิดีโอสำหรับประกาศและโปรไฟล์ของคุณ',
    NSPhotoLibraryAddUsageDescription: 'บันทึกวิดีโอประกาศของคุณ',
  },
};

module.exports = { reasons };
