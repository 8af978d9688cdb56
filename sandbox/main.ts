import { startUniversity } from './server';

// Give the host 0.0.0.0 to reach the university from a phone.
const [port = process.env.PORT ?? '4000', appFolder, host] = process.argv.slice(2);

startUniversity({ port: Number(port), host, appFolder }).then(({ url }) => {
  console.log(`The University of Montealba is open at ${url}; its people: ${url}/_sandbox/users`);
});
