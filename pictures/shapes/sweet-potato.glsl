void shape(vec3 p) {
  vec3 skin = vec3(.72, .28, .32);
  vec3 q = p - vec3(-.06, .12, -.25);
  q.xy *= turned(.95);
  q.x += .12 * q.y * q.y;
  float body = either(egg(q, vec3(.34, .62, .34)), rod(q, vec3(0., .4, 0.), vec3(0., .92, 0.), .14, .03), .2);
  body = either(body, rod(q, vec3(0., -.4, 0.), vec3(0., -.88, 0.), .14, .03), .2);
  put(body + .008 * sin(q.y * 19. + 3. * q.x), skin * (1. - .12 * smoothstep(.8, 1., sin(q.y * 31. + 4. * sin(q.x * 5.)))), .15);
  for (float i = 0.; i < 2.; i++) {
    q = facing(p, vec3(.12 + i * .38, -.38 - i * .02, .3 + i * .14));
    float ring = length(q.xy);
    put(slab(ring - .3, q.z, .06), ring > .272 ? skin : mix(vec3(1., .6, .22), vec3(1., .72, .36), smoothstep(.5, 1., sin(ring * 40.))), .2);
  }
}
