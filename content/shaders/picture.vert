// Corners come projected: x and y on the screen, and the distance that divides both.
// Depth stands for the drawing order, in half steps: solid pieces lie between the quads around them.
layout(location = 0) in vec3 place;
layout(location = 1) in vec2 texel;
layout(location = 2) in vec4 multiply;
layout(location = 3) in vec4 add;
layout(location = 4) in vec4 traits;

out vec2 at;
out vec4 factor;
out vec3 extra;
flat out vec3 kind;

void main() {
#ifdef SOLID
    float order = 2.0 * (traits.w * 255.0 * 256.0 + add.a * 255.0);
#else
    float order = float(gl_VertexID >> 2) * 2.0 + 1.0;
#endif
    gl_Position = vec4(place.xy, place.z * max(1.0 - order / 65536.0, -1.0), place.z);
    // Whole pixels, wherever on its page a picture has found room.
    at = texel * (65535.0 / 65536.0);
    factor = multiply * 4.0;
    extra = add.rgb;
    kind = vec3(traits.x * 255.0, traits.yz);
}
