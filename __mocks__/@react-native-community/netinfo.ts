export default { addEventListener: () => () => undefined };
