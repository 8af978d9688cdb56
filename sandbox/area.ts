import type { AppConfig } from '../App/core/config/appConfig';
import type { Marking } from '../App/features/markings/MarkingsApi';
import type { Language } from './content';
import type { People, Person } from './people';
import type { Tokens } from './signin/tokens';

export interface Call<Body = unknown> {
  /** Who is signed in; nobody's record on a call that needs no sign-in. */
  person: Person;
  language: Language;
  params: Record<string, string>;
  query: Record<string, string>;
  body: Partial<Body>;
  authorization: string;
}

/** "person": signed with the credentials of a signed-in person. "app": with the configuration service's token. */
export type Access = 'person' | 'app' | 'anyone';

/** What it returns is the JSON of the answer; a `Response` goes out as it is. */
export type Handler<Body> = (call: Call<Body>) => unknown;

type Register = <Body = unknown>(path: string, handler: Handler<Body>, access?: Access) => void;
export type Routes = Record<'get' | 'post' | 'put' | 'del', Register>;

/** A message to a person's phone, about a document at an address. */
export interface Push {
  person: string;
  sentAt: number;
  title?: string;
  body?: string;
  url: string;
}

export interface University {
  people: People;
  tokens: Tokens;
  /** The app configuration with what a test has laid over it. */
  config: () => AppConfig;
  /** The messages sent so far. */
  pushes: Push[];
  /** When people clocked in and out, by their user name. */
  markings: Record<string, Marking[]>;
}

/** One area's routes. It runs at every start and reset, so data made inside it begins anew and may be changed. */
export type Area = (routes: Routes, university: University) => void;

/** An answer with an error status. */
export const refuse = (status: number, body: object) => Response.json(body, { status });
