uniform vec4 color;
uniform float strength;
uniform float inner;
in vec2 at;
out vec4 result;

void main() {
    float distance = max(length(at) - inner, 0.0) / max(1.0 - inner, 0.001);
    float soft = max(1.0 - distance * distance, 0.0);
    result = vec4(color.rgb, min(soft * soft * strength, 1.0) * color.a);
}
