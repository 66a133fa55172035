export const en = {
  job_title: 'Job title',
  job_title_add: 'Add your job title',
  job_title_placeholder: 'Such as Senior Associate Director',
  job_title_agencyName: 'Agency',
  job_title_agentLicenceId: 'Your licence number',
  job_title_agencyLicenceId: 'Licence number of the agency',
  job_title_agency_help: 'To change the details of your agency, please contact customer support.',
  job_title_not_known: 'Not known',
};

export const th: typeof en = {
  job_title: 'ตำแหน่งงาน',
  job_title_add: 'เพิ่มตำแหน่งงานของคุณ',
  job_title_placeholder: 'เช่น ผู้อำนวยการฝ่ายขายอาวุโส',
  job_title_agencyName: 'บริษัทตัวแทน',
  job_title_agentLicenceId: 'เลขที่ใบอนุญาตของคุณ',
  job_title_agencyLicenceId: 'เลขที่ใบอนุญาตของบริษัท',
  job_title_agency_help: 'หากต้องการเปลี่ยนข้อมูลบริษัท โปรดติดต่อฝ่ายบริการลูกค้า',
  job_title_not_known: 'ไม่มีข้อมูล',
};
