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
