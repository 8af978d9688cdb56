export { Fragment as KeyboardArea } from 'react';
