void petals(vec3 p, float many, float lean, float long_, float wide, vec3 its) {
  for (float i = 0.; i < 12.; i++) {
    if (i >= many) break;
    vec3 q = p;
    q.xz *= turned((i + .5 * step(.7, lean)) * 6.2832 / many);
    q.xy *= turned(-lean);
    float along = q.y / long_;
    q.x += .35 * q.z * q.z / wide + .5 * long_ * (along - .5) * (along - .5);
    float outline = pointed(vec2(q.z, q.y - long_ * .5), long_ * .5, wide);
    put(slab(outline, q.x, .03) * .7, mix(vec3(1., .9, .93), its, smoothstep(.1, .95, along)), .2);
  }
}

void shape(vec3 p) {
  p.yz *= turned(-.55);
  p.y += .3;
  put(slab(length(p.xz * vec2(.78, 1.)) - .66, p.y + .06, .02), vec3(.3, .64, .3), .2);
  vec3 pink = vec3(.95, .36, .6);
  petals(p, 10., 1.15, .8, .2, pink);
  petals(p, 9., .75, .82, .2, pink * 1.03);
  petals(p, 7., .35, .8, .19, pink * 1.05);
  put(rod(p, vec3(0.), vec3(0., .34, 0.), .14, .19), vec3(1., .82, .25), .2);
}
