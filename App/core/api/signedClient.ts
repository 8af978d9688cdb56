import { del, get, post, put } from '@aws-amplify/api-rest';

export const signedClient = { GET: get, POST: post, PUT: put, DELETE: del };
