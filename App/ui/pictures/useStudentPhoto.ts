import { useDispatch, useSelector } from 'react-redux';

/** The part of the students' state that holds the photos: none was found where it is null. */
interface StudentPhotos {
  students?: { images?: Record<string, string | null> };
}

/** A person's photo among the fetched ones, and the request that fetches it. */
export function useStudentPhoto(idStudent?: string) {
  const dispatch = useDispatch();
  const photo = useSelector(({ students }: StudentPhotos) =>
    idStudent === undefined ? undefined : students?.images?.[idStudent],
  );
  return { photo, requestPhoto: () => dispatch({ type: 'STUDENTS_DOWNLOAD_PHOTO_REQUEST', idStudent }) };
}
