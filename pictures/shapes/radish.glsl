void root(vec3 p) {
  vec3 white = mix(vec3(1., .99, .97), vec3(.8, .92, .6), smoothstep(.3, .5, p.y));
  put(either(rod(p, vec3(0., .34, 0.), vec3(0., -.56, 0.), .2, .1), rod(p, vec3(0., -.56, 0.), vec3(.05, -.95, 0.), .08, .008), .1) + .0012 * sin(p.y * 60.), white, .5);
  for (float i = -2.; i < 3.; i++) {
    vec3 top = vec3(i * .08, .68, -.03 * i);
    melt(rod(p, vec3(i * .03, .46, 0.), top, .04, .025), vec3(.66, .84, .4), .04);
    leaf(p, top - vec3(0., .1, 0.), i * .34, .1, .48, .11, abs(i) < 1.5 ? green : deepGreen);
  }
}

void shape(vec3 p) {
  vec3 q = p - vec3(-.2, -.02, -.2);
  q.xy *= turned(.3);
  root(q / .9);
  near *= .9;
  q = p - vec3(.14, -.08, .2);
  q.xy *= turned(.62);
  root(q / .9);
  near *= .9;
}
