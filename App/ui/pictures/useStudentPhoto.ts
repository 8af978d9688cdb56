import { useDispatch, useSelector } from 'react-redux';

/** The part of the store that holds people's photos: none was found where it is null. */
interface Photos {
  photos?: { images?: Record<string, string | null> };
}

/** A person's photo among the fetched ones, and the request that fetches it. */
export function useStudentPhoto(idStudent?: string) {
  const dispatch = useDispatch();
  const photo = useSelector(({ photos }: Photos) =>
    idStudent === undefined ? undefined : photos?.images?.[idStudent],
  );
  return { photo, requestPhoto: () => dispatch({ type: 'STUDENTS_DOWNLOAD_PHOTO_REQUEST', idStudent }) };
}
