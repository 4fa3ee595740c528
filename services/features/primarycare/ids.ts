const formIdsOf = (prefix: string) => ({
  enrolment: `${prefix}000000000000000611`,
  contact: `${prefix}000000000000000612`,
  monitoring: `${prefix}000000000000000613`,
  satisfaction: `${prefix}000000000000000614`,
  reading: `${prefix}000000000000000615`,
});

export type FormIds = ReturnType<typeof formIdsOf>;

/** The forms of the programme, by the operator's key. */
export const formIds: Record<string, FormIds> = { zelumar: formIdsOf('5f4101'), brisalva: formIdsOf('5f4202') };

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
