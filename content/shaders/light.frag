in vec2 at;
flat in vec4 color;
flat in float inner;
out vec4 result;

#ifdef AIR
const float strength = 1.0;
#else
const float strength = 1.6;
#endif

void main() {
    float distance = max(length(at) - inner, 0.0) / max(1.0 - inner, 0.001);
    float soft = max(1.0 - distance * distance, 0.0);
    result = vec4(color.rgb, min(soft * soft * strength, 1.0) * color.a);
}
