/** The states of academic documents, as the back end writes them in every language. */
export const DocumentStates = {
  pending: 'Pendiente de entrega',
  validated: 'Validado',
  rejected: 'Rechazado',
  notValidated: 'No validado',
  pendingValidation: 'Pendiente de validación',
  definitive: 'Definitivo',
} as const;
