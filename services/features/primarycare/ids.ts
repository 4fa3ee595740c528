/** The forms of the programme; both operators have the same. */
export const formIds = {
  enrolment: '5f4161000000000000000001',
  contact: '5f4161000000000000000002',
  monitoring: '5f4161000000000000000003',
  satisfaction: '5f4161000000000000000004',
  reading: '5f4161000000000000000005',
};

/** Publications of the news that no list shows. */
export const pageIds = {
  enrolment: 6101,
  monitoring: 6102,
  visit: 6103,
  survey: 6104,
  reading: 6105,
  course: 6106,
  call: 6107,
};

export const enrolmentIds = { idTipoAtendimento: 12, idQuestionario: 340 };
