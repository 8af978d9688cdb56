/*
 * Serves the university card in two forms, both made from one record for each user name. Each
 * route first turns away the revoked user and then looks up the card of the person who calls. The
 * user named in the call is only compared with that person and never chooses the card. Without a
 * card, the first route refuses with 404, while the second answers with an empty list.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { CardItem } from '../../App/features/virtualCard/VCardApi';
import { type Area, refuse } from '../area';
import { day, text } from '../content';
import type { Person } from '../people';

/**
 * Runs while CARDS is being built, so a portrait that is missing stops the module from loading.
 */
const portrait = (name: string) => readFileSync(join(__dirname, `../portraits/${name}.jpg`), 'base64');
const capitals = (name: string) => name.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase());
const fullName = ({ name, familyName }: Person) => capitals(`${name} ${familyName}`);

const student = {
  linea1: text('Estudiante', 'Student', 'Estudiant'),
  linea2: text('Grado en Biología', "Bachelor's Degree in Biology", 'Grau en Biologia'),
};
const teacher = {
  linea1: text('Profesora titular', 'Senior lecturer', 'Professora titular'),
  linea2: text('Departamento de Biología', 'Department of Biology', 'Departament de Biologia'),
};
const employee = { linea1: text('Personal de administración', 'Administrative staff', "Personal d'administració") };

/** By user name: both codes, one of them, or none; who isn't here has no card. */
const CARDS: Record<string, CardItem> = {
  'laia.serra': {
    ...student,
    foto: portrait('2'),
    codbar: 202500311001,
    qr_static: 'MTB-1001-SERRA',
    codQR: 'MTB-1001-SERRA',
  },
  'joana.mas': { ...student, codQR: 'MTB-1013-MAS', qr_static: 'MTB-1013-MAS' },
  'elena.rios': {
    ...teacher,
    foto: portrait('4'),
    codbar: 'MTB-PDI-1004-RIOS-MARIN',
    codQR: 'MTB-1004-RIOS',
    qr_static: 'MTB-1004-RIOS',
    main_tab: 'qr_static',
  },
  'tomas.herrero': { ...employee, codbar: '202500311006' },
  'irene.campos': { ...employee, foto: portrait('2') },
  'oscar.prado': employee,
  mantenimiento: employee,
};
const REVOKED = 'hugo.leal';

export const virtualCard: Area = ({ get }) => {
  // Worked out once, when the area is set up, so every card shows the same last day.
  const validity = day(300).format('DD/MM/YYYY');
  const notValid = () => refuse(401, { message: 'The card is not valid' });

  get('/ac1/utilities/universitycard', ({ person, query }) => {
    if (person.username === REVOKED) return notValid();
    const card = CARDS[person.username];
    if (!card) return refuse(404, { message: 'No card' });
    const extnya = fullName(person);
    // The prefixed form of the user name asks for the card as one object with its original field
    // names; the bare user name gets the list of uids below.
    if (query.user_name === `card-${person.idgriu}`) {
      const facts = { identificationCard: `CC: ${person.idndi}`, endValidty: `Vigencia: ${validity}` };
      return { card: { content: { ...card, extnya, ...facts } } };
    }
    if (query.user_name !== person.username) return refuse(400, { message: 'Unknown user' });
    // Three fields change their names on the way out; the photo, the QR codes and main_tab pass
    // through in rest.
    const { linea1: perfil, linea2: dato2, codbar: codBar, ...rest } = card;
    const facts = { nombre_completo: extnya, documento: person.idndi, vigencia: validity, show_logo: 'true' };
    return { uids: [{ content: { ...rest, perfil, dato2, codBar, ...facts } }] };
  });

  get('/cms/digitalcard/:user', ({ person, params }) => {
    if (person.username === REVOKED) return notValid();
    const card = CARDS[person.username];
    if (!card || params.user !== person.username) return [];
    // An employee has no linea2, so the degree stays undefined instead of reading only
    // "Montealba". The card's foto merely decides whether there is a photo: the one sent is the
    // person's own.
    const item: CardItem = {
      name_surname: fullName(person),
      profile: card.linea1,
      degree: card.linea2 && `${card.linea2}\nMontealba`,
      identification_card: person.idndi,
      end_validity: validity,
      photo: card.foto && person.photo,
      show_logo: 'true',
      codBar: card.codbar,
    };
    return [item];
  });
};
