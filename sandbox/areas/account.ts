/*
 * Handles degree accounts: registration by invitation, changes of password and e-mail, the role
 * check, and the issue and renewal of Dokaro tokens. Registration uses up an invitation and adds a
 * person with an iddk, by which the token routes and dokaroHolder later find that person. People
 * and tokens belong to the university passed in, while the invitations live in this area and start
 * afresh whenever it is set up. Failures take two forms: an ordinary answer whose status is
 * 'error', or a refusal with an HTTP code.
 */
import { randomUUID } from 'node:crypto';
import type { CodeInfo } from '../../App/core/user/userSlice';
import { type Area, type Call, refuse, type University } from '../area';
import { picture, text } from '../content';
import type { Person } from '../people';

interface Registration {
  nombre: string;
  primer_apellido: string;
  segundo_apellido: string;
  password: string;
  email: string;
  codigo: string;
}

const done = { status: 'ok' };
/**
 * Used alone this is an ordinary answer, so the caller has to read status to notice the failure;
 * wrapped in refuse it also gets an HTTP code.
 */
const turnedDown = (reason: object) => ({ status: 'error', ...reason });

const INVALID_CODE = text(
  'El código de invitación no es válido.',
  'The invitation code is not valid.',
  "El codi d'invitació no és vàlid.",
);
const WEAK_PASSWORD = text(
  'La contraseña no cumple los requisitos.',
  'The password does not meet the requirements.',
  'La contrasenya no compleix els requisits.',
);
const REQUIRED = text('Este campo es obligatorio.', 'This field is required.', 'Aquest camp és obligatori.');
const WRONG_MAIL = text('Esa dirección no sirve.', "That address can't be used.", 'Aquesta adreça no serveix.');
const WRONG_PASSWORD = text(
  'La contraseña actual no es correcta.',
  'The current password is not correct.',
  'La contrasenya actual no és correcta.',
);

/**
 * A missing password counts as empty and so as weak. Otherwise it needs ten characters and one of
 * each of the four kinds: 'Abcdefgh1!' passes, while 'Abcdefghi1' has the length but lacks a sign.
 */
const isStrong = (password = '') =>
  password.length >= 10 && [/[A-Z]/, /[a-z]/, /\d/, /[@$!%*\-?&_]/].every((kind) => kind.test(password));
const isMail = (address = '') => /^[^@\s]+@[^@\s]+\.[^@\s]+$/.test(address);

/** Whose Dokaro token the call brings; nobody's when it has expired. */
export async function dokaroHolder({ people, tokens }: University, { query }: Call): Promise<Person | undefined> {
  const claims = await tokens.read('dokaro', query['custom:dk_token']);
  // Without claims, the && hands the empty value on to the search instead of reading iddk from it,
  // which would throw.
  return people.findBy('iddk', claims && String(claims.iddk));
}

export const account: Area = ({ get, post }, university) => {
  const { people, tokens } = university;
  const invitations = new Map<string, CodeInfo>([
    [
      'MONTEALBA-1',
      {
        nombre: 'Berta',
        primer_apellido: 'Quiroga',
        segundo_apellido: 'Nieto',
        documento_identificacion: '00002001X',
        email: 'berta.quiroga@correo.example',
      },
    ],
  ]);

  get(
    '/dk/auth/invitationcode',
    ({ query }) => {
      // Looking an invitation up doesn't use it up, so the form can be filled in from it more than
      // once before registering.
      const info = invitations.get(query.invitation_code ?? '');
      return info ? { ...done, info } : refuse(400, turnedDown({ errores: [INVALID_CODE] }));
    },
    'anyone',
  );

  post<Registration>(
    '/dk/auth/userregister',
    ({ body }) => {
      // The default for email matters: an unknown code gives an undefined invited address, and a
      // missing email left undefined would equal it and pass the check below.
      const { codigo = '', nombre = '', primer_apellido = '', segundo_apellido = '', password = '', email = '' } = body;
      const invited = invitations.get(codigo);
      // Spreading false adds nothing, so the object holds just the fields that failed. An unknown
      // code and an invitation for another address give the same error under codigo.
      const errores = {
        ...(!nombre && { nombre: [REQUIRED] }),
        ...(!primer_apellido && { primer_apellido: [REQUIRED] }),
        ...(!isStrong(password) && { password: [WEAK_PASSWORD] }),
        ...(invited?.email !== email && { codigo: [INVALID_CODE] }),
      };
      if (Object.keys(errores).length > 0) return turnedDown({ errores });
      // Comes after the checks, so a failed attempt leaves the invitation usable and a successful
      // one makes the code invalid from then on.
      invitations.delete(codigo);
      const iddk = randomUUID();
      // The same UUID serves as id and iddk. The second surname isn't required, hence the trim of
      // the joined family name.
      people.add({
        id: iddk,
        iddk,
        username: email,
        email,
        password,
        name: nombre,
        familyName: `${primer_apellido} ${segundo_apellido}`.trim(),
        about: 'degree-account holder, registered in the app',
        roles: ['DOKARO_TITLE'],
        hostToken: randomUUID(),
        photo: picture('person', nombre),
      });
      return done;
    },
    'anyone',
  );

  // Nothing is sent or stored; the answer tells whether the address belongs to somebody with a
  // degree account.
  post<{ email: string }>(
    '/dk/auth/recoverpassword',
    ({ body }) => (people.findBy('email', body.email)?.iddk ? done : turnedDown({ errores: [WRONG_MAIL] })),
    'anyone',
  );

  post<{ password: string; new_password: string }>('/dk/auth/passwordchange', async (call) => {
    const holder = await dokaroHolder(university, call);
    const { password, new_password } = call.body;
    // The token is checked before the passwords, and its failure is the one that gets a 401; the
    // two password failures below are ordinary answers.
    if (!holder) return refuse(401, turnedDown({ mensaje: 'Token expired' }));
    if (password !== holder.password) return turnedDown({ mensaje: WRONG_PASSWORD });
    if (!new_password || !isStrong(new_password)) return turnedDown({ mensaje: WEAK_PASSWORD });
    holder.password = new_password;
    return done;
  });

  post<{ email: string }>('/dk/auth/userchange', async (call) => {
    const holder = await dokaroHolder(university, call);
    const { email } = call.body;
    if (!holder) return refuse(401, turnedDown({ errores: ['Token expired'] }));
    // An address that somebody already has is turned down, the holder's present one included.
    if (!email || !isMail(email) || people.findBy('email', email)) return turnedDown({ errores: [WRONG_MAIL] });
    // Must run before the email changes, because it compares the username with the old address. A
    // username that was something else stays as it is.
    if (holder.username === holder.email) holder.username = email;
    holder.email = email;
    return done;
  });

  post('/:family{auth|authsaas}/user/rolecheck', ({ person }) => ({
    roles: person.roles,
    updated: false,
    dk_status: person.iddk ? 'ok' : '',
  }));

  post('/:family{auth|authsaas}/dokaro/gettoken', async ({ query }) => {
    const holder = people.findBy('idgriu', query.user_idgriu);
    // Somebody without a degree account gets an empty object, not an error.
    if (!holder?.iddk) return {};
    const { access_token, refresh_token } = await tokens.dokaroPair(holder);
    return { dk_token: access_token, dk_refresh: refresh_token };
  });

  post('/:family{auth|authsaas}/dokaro/refreshtoken', async ({ query }) => {
    const claims = await tokens.read('dokaro-refresh', query['custom:dk_refresh']);
    const holder = people.findBy('iddk', claims && String(claims.iddk));
    // The pair goes out under its own names, access_token and refresh_token, unlike in gettoken,
    // which renames them.
    return holder ? tokens.dokaroPair(holder) : refuse(401, { message: 'Token expired' });
  });
};
