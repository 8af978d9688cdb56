/*
 * Serves the legal texts and the help for logging in, and records who accepts the terms. The texts
 * are built once as the module loads and are the same for each reader, with the languages joined
 * by text. One constant, TERMS_VERSION, ties reading to accepting: it goes out with the terms and
 * must come back unchanged for the acceptance to count.
 */
import type { TermsRecord } from '../../App/signin/terms/termsAndConditionsSlice';
import type { Area } from '../area';
import { page, text } from '../content';
import { TERMS_VERSION } from '../people';

/**
 * The version comes from the constant that the put handler checks, so the terms on offer are those
 * that can be accepted. The line breaks inside the template strings are part of the HTML, where
 * they count as a space.
 */
export const termsNow: TermsRecord = {
  version: TERMS_VERSION,
  body: text(
    `<h2>Uso de la aplicación</h2><p>La Universidad de Montealba ofrece esta aplicación a su comunidad. Al usarla aceptas
    estas condiciones.</p><h2>Tu cuenta</h2><ul><li>Tu usuario es personal.</li><li>Cierra la sesión en los dispositivos
    compartidos.</li></ul><h2>Contenidos</h2><p>Los horarios, notas y avisos son informativos; los documentos oficiales
    los expide la secretaría.</p>`,
    `<h2>Use of the app</h2><p>The University of Montealba offers this app to its community. By using it you accept these
    terms.</p><h2>Your account</h2><ul><li>Your username is personal.</li><li>Log out on shared devices.</li></ul>
    <h2>Contents</h2><p>Timetables, grades and notices are for information; the registry issues the official
    documents.</p>`,
    `<h2>Ús de l'aplicació</h2><p>La Universitat de Montealba ofereix aquesta aplicació a la seva comunitat. En fer-la
    servir acceptes aquestes condicions.</p><h2>El teu compte</h2><ul><li>El teu usuari és personal.</li><li>Tanca la
    sessió als dispositius compartits.</li></ul><h2>Continguts</h2><p>Els horaris, les notes i els avisos són
    informatius; els documents oficials els expedeix la secretaria.</p>`,
  ),
};

const policy = text(
  `<h2>Tus datos</h2><p>La universidad trata tus datos para prestarte los servicios de la aplicación.</p>
  <h2>Tus derechos</h2><p>Puedes consultar, corregir y borrar tus datos en <a href="mailto:datos@montealba.example">
  datos@montealba.example</a>.</p>`,
  `<h2>Your data</h2><p>The university uses your data to offer you the services of the app.</p><h2>Your rights</h2>
  <p>You can see, correct and delete your data at <a href="mailto:datos@montealba.example">datos@montealba.example</a>.</p>`,
  `<h2>Les teves dades</h2><p>La universitat tracta les teves dades per oferir-te els serveis de l'aplicació.</p>
  <h2>Els teus drets</h2><p>Pots consultar, corregir i esborrar les teves dades a
  <a href="mailto:datos@montealba.example">datos@montealba.example</a>.</p>`,
);

/**
 * Here page gets a translated title instead of a single word, so the link follows the three
 * languages as well.
 */
const loginInformation = {
  body: text(
    '<p>Entra con el usuario y la contraseña de tu cuenta universitaria. Si aún no la tienes, actívala en la secretaría de tu centro.</p>',
    '<p>Log in with the username and password of your university account. If you have none yet, activate it at the office of your centre.</p>',
    "<p>Entra amb l'usuari i la contrasenya del teu compte universitari. Si encara no en tens, activa'l a la secretaria del teu centre.</p>",
  ),
  password_recovery: page(text('Recuperar la contraseña', 'Recover your password', 'Recupera la contrasenya')),
};

export const legal: Area = ({ get, put }) => {
  // The record travels in an array of one, as do the policy and the login information.
  get('/cms/legal/terms', () => [termsNow]);
  get('/cms/legal/policy', () => [{ body: policy }]);
  // This text explains how to log in, so it is wanted before anybody has done so; hence 'anyone',
  // which the two paths above do without.
  get('/cms/logininformation', () => [loginInformation], 'anyone');

  // The pattern in the path accepts either auth or authsaas as its first part, and the answer is
  // the same for both.
  put('/:family{auth|authsaas}/legal/userversion', ({ person, query }) => {
    const success = query.version === TERMS_VERSION;
    // Written only on a match: an outdated or missing version gets success false and leaves the
    // earlier acceptance of the person as it was.
    if (success) person.acceptedTerms = query.version;
    return { success };
  });
};
