import { query, refuse, signedIn } from '../checks';
import { propertyTypeOf } from '../data/listingForms';
import { mediaUrl } from '../data/media';
import { placeWithParents, projectsOf, writtenId } from '../data/places';
import { projectFloorplansOf, projectPhotosOf } from '../data/projectPhotos';
import type { Routes } from '../World';

const facilities = {
  BBQ: 'BBQ pits',
  CHILD: "Children's playground",
  CLUB: 'Clubhouse',
  GYM: 'Gymnasium',
  LAP: 'Lap pool',
  PARK: 'Basement car park',
  SEC: '24-hour security',
  TENNIS: 'Tennis courts',
};

export const routes: Routes = (app, world) => {
  app.get('/v1/project', signedIn(world), (c) => {
    const { property_id } = query(c, 'property_id', 'language', 'country');
    const project = projectsOf(world).find(({ id }) => id === Number(property_id));
    if (!project) throw refuse(404, `No project ${property_id}.`);

    const { id, name, address, postalCode, lat, lon, places } = project;
    const [, number = '', street = address] = /^([\d/-]+) (.*)$/.exec(address) ?? [];
    const type = propertyTypeOf(world, project);
    const propertyType = {
      property_sub_group: { code: type.group, name: project.propertyType },
      property_type: { code: type.code, name: project.propertyType },
    };
    const levels = placeWithParents(world, places.at(-1)?.id).map((place, index) => [
      `level${index + 1}`,
      { code: writtenId(place.id), name: place.name },
    ]);
    // Where districts are the largest places, the parts of a district come next.
    if (levels.length === 1)
      levels.push(['level2', { code: '', name: project.district.replace(/ \(.*/, '') }]);
    return c.json({
      id,
      name,
      property_id: id,
      tenure_code: project.tenure,
      tenure: { code: project.tenure, name: project.tenure === 'L' ? 'Leasehold' : 'Freehold' },
      property_type_group: project.group,
      district_code: /D\d+/.exec(project.district)?.[0],
      timeline: { completion_date: { year: project.completionYear } },
      title_code: { code: 2 },
      land_title_type: { code: 1 },
      bumi_discount: project.isBumiLot,
      derived_info: { total_floors: project.floors },
      developer: { name: project.developer },
      completion_year: project.completionYear,
      addresses: [
        {
          id,
          external_id: id,
          postal_code: postalCode,
          street_no: number,
          street_name: street,
          country: world.settings.COUNTRY.toUpperCase(),
          latitude: lat,
          longitude: lon,
          administrative_levels: Object.fromEntries(levels),
        },
      ],
      media: {
        photos: projectPhotosOf(world, id).map((photo) => ({
          id: photo.id,
          caption: photo.caption,
          url: mediaUrl(c, photo, 'V550'),
          V550: mediaUrl(c, photo, 'V550'),
        })),
        siteplans: projectFloorplansOf(world, id)
          .slice(0, project.typeGroup === 'CONDO' ? 1 : 0)
          .map((plan) => ({ id: plan.id, V550: mediaUrl(c, plan, 'V550') })),
      },
      facilities:
        project.typeGroup === 'CONDO'
          ? Object.entries(facilities).map(([code, name]) => ({ code, name }))
          : [],
      unit_types: projectFloorplansOf(world, id).map((plan, index) => ({
        name: plan.caption,
        property_type: propertyType,
        bed: index + 2,
        bath: index + 1,
        floor_area: { from: { value: 800 + 300 * index, unit: 'sqft' } },
        media: { floorplans: [{ id: plan.id, url: mediaUrl(c, plan, 'R550X550') }] },
      })),
    });
  });
};
