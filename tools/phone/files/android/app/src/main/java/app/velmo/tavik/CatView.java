package app.velmo.tavik;

import android.content.Context;
import android.graphics.Bitmap;
import android.graphics.Canvas;
import android.graphics.LinearGradient;
import android.graphics.Paint;
import android.graphics.RectF;
import android.graphics.Shader;
import android.view.View;

/** Draws what the page's style sheet makes of #appintro: a scene that fills the screen, or a cat before the evening sky. */
class CatView extends View {

    private final Bitmap picture;
    private final boolean scene;

    CatView(Context context, Bitmap picture, boolean scene) {
        super(context);
        this.picture = picture;
        this.scene = scene;
    }

    @Override
    protected void onDraw(Canvas canvas) {
        float width = getWidth();
        float height = getHeight();
        fill(canvas, 0, new int[] { 0xff0f1115, 0xff2b3147, 0xff0f1115 }, new float[] { 0, 0.6f, 1 });

        float cat = Math.min(0.64f * width, 300 * getResources().getDisplayMetrics().density);
        float scale = scene ? Math.max(width / picture.getWidth(), height / picture.getHeight()) : cat / picture.getWidth();
        float middle = scene ? height / 2 : 0.44f * height;
        float x = (scale * picture.getWidth()) / 2;
        float y = (scale * picture.getHeight()) / 2;
        RectF place = new RectF(width / 2 - x, middle - y, width / 2 + x, middle + y);
        canvas.drawBitmap(picture, null, place, new Paint(Paint.FILTER_BITMAP_FLAG));

        fill(canvas, 0.6f * height, new int[] { 0x00000000, 0xbf000000 }, null);
    }

    /** Colours from a height down to the lower edge. */
    private void fill(Canvas canvas, float top, int[] colours, float[] stops) {
        Paint paint = new Paint();
        paint.setShader(new LinearGradient(0, top, 0, getHeight(), colours, stops, Shader.TileMode.CLAMP));
        canvas.drawRect(0, top, getWidth(), getHeight(), paint);
    }
}
