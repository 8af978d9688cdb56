/** The tones of one colour that every illustration is drawn with. */
export interface Tones {
  line: string;
  deep: string;
  middle: string;
  pale: string;
  paper: string;
  skin: string;
  hair: string;
}
