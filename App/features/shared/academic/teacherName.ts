interface NameParts {
  nombre?: string | null;
  primer_apellido?: string | null;
  segundo_apellido?: string | null;
}

/** A teacher's full name, of the parts that are known. */
export const teacherName = ({ nombre, primer_apellido, segundo_apellido }: NameParts) =>
  [nombre, primer_apellido, segundo_apellido].filter(Boolean).join(' ');
