/*
 * Serves two sets of information pages, one about the libraries and one about parking, from
 * constants built when the module loads. Neither handler looks at the request: each reader gets
 * the whole list, in all three languages, and picking one is left to the receiver.
 */
import type { CmsPage } from '../../App/features/shared/pages/CmsPage';
import type { Area } from '../area';
import { page, text } from '../content';

/**
 * The pages are sent in this order. Titles are plain text and bodies HTML, so tags belong only in
 * the latter. The second body uses template strings because it needs a link from page; the target
 * is the same in each language and only the words around it change.
 */
const LIBRARIES: CmsPage[] = [
  {
    title: text('Préstamo y consulta', 'Borrowing and reading', 'Préstec i consulta'),
    body: text(
      '<p>Con el carné universitario se pueden llevar hasta <b>diez libros</b> durante tres semanas.</p><ul><li>Renovar: en el mostrador o en la web.</li><li>Reservar: el libro espera dos días.</li><li>Portátiles: cuatro horas, sin salir del edificio.</li></ul>',
      '<p>With the university card up to <b>ten books</b> can be borrowed for three weeks.</p><ul><li>Renewals: at the desk or on the web.</li><li>Reservations: the book waits for two days.</li><li>Laptops: four hours, within the building.</li></ul>',
      "<p>Amb el carnet universitari es poden endur fins a <b>deu llibres</b> durant tres setmanes.</p><ul><li>Renovar: al taulell o al web.</li><li>Reservar: el llibre espera dos dies.</li><li>Portàtils: quatre hores, sense sortir de l'edifici.</li></ul>",
    ),
  },
  {
    title: text('Épocas de exámenes', 'During the exams', "Èpoques d'exàmens"),
    body: text(
      `<p>La Biblioteca Central abre también de noche. <a href="${page('Biblioteca')}">Calendario de aperturas</a></p>`,
      `<p>The main library is open at night too. <a href="${page('Biblioteca')}">Calendar of opening days</a></p>`,
      `<p>La Biblioteca Central obre també de nit. <a href="${page('Biblioteca')}">Calendari d'obertures</a></p>`,
    ),
  },
];

/**
 * An array even with a single page, as the path answers with the same CmsPage list as the
 * libraries; another page can be added without touching the handler.
 */
const PARKING: CmsPage[] = [
  {
    title: text('Aparcar en el campus', 'Parking on campus', 'Aparcar al campus'),
    body: text(
      '<p>Los aparcamientos son gratuitos para la comunidad universitaria. La matrícula se registra una vez al año.</p><p>Las plazas con cargador se pueden ocupar cuatro horas.</p>',
      '<p>The car parks are free for the university community. The number plate is registered once a year.</p><p>Spaces with a charger can be used for four hours.</p>',
      "<p>Els aparcaments són gratuïts per a la comunitat universitària. La matrícula es registra un cop l'any.</p><p>Les places amb carregador es poden ocupar quatre hores.</p>",
    ),
  },
];

export const libraries: Area = ({ get }) => {
  get('/cms/librarydirectory', () => LIBRARIES);
  // Both handlers hand out the constant itself, not a copy, so nothing that handles the reply
  // should change it.
  get('/cms/parkingdirectory', () => PARKING);
};
